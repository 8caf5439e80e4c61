import { createCipheriv, createDecipheriv, randomBytes, randomInt, randomUUID } from 'node:crypto'
import { drawPuzzle } from '../../pictures/puzzle.ts'

interface Puzzle {
  secretKey: string
  gapX: number
}

const puzzles = new Map<string, Puzzle>()
/** What the client shows to have solved a puzzle. Each is good for one text message. */
const proofs = new Set<string>()

/** How far beside the gap the piece may lie. */
const tolerance = 5

export function newPuzzle() {
  const token = randomUUID()
  const secretKey = randomBytes(8).toString('hex')
  const gap = { x: randomInt(70, 255), y: randomInt(8, 100) }
  puzzles.set(token, { secretKey, gapX: gap.x })
  const { background, piece } = drawPuzzle(gap)
  return {
    token,
    secretKey,
    originalImageBase64: background.toString('base64'),
    jigsawImageBase64: piece.toString('base64'),
  }
}

/** Each puzzle has one try. */
export function isSolved(token: string, encipheredPoint: string): boolean {
  const puzzle = puzzles.get(token)
  puzzles.delete(token)
  if (!puzzle) return false
  const point = decipher(encipheredPoint, puzzle.secretKey)
  const [, x] = /^\{"x":(\d+\.\d+),"y":5\.0\}$/.exec(point) ?? []
  if (x === undefined) console.log(`The captcha's point has to read {"x":120.0,"y":5.0}, not ${point}`)
  const fits = Math.abs(Number(x) - puzzle.gapX) <= tolerance
  if (fits) proofs.add(encipher(`${token}---${point}`, puzzle.secretKey))
  return fits
}

export function useProof(proof: string): boolean {
  return proofs.delete(proof)
}

/** Where the gap is, for tests, which do not look at pictures. */
export function gapOf(token: string): number | undefined {
  return puzzles.get(token)?.gapX
}

export function encipher(text: string, key: string): string {
  const cipher = createCipheriv('aes-128-ecb', key, null)
  return cipher.update(text, 'utf8', 'base64') + cipher.final('base64')
}

function decipher(text: string, key: string): string {
  try {
    const cipher = createDecipheriv('aes-128-ecb', key, null)
    return cipher.update(text, 'base64', 'utf8') + cipher.final('utf8')
  } catch {
    return ''
  }
}
