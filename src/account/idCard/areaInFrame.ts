import type { PictureArea } from '#/lib/drawPart.ts'

type Size = Pick<PictureArea, 'width' | 'height'>

/** The part of a picture that lies in a frame. The picture fills its place, so that two of its edges may be cut off. */
export function areaInFrame(picture: Size, place: PictureArea, frame: PictureArea): PictureArea {
  const scale = Math.max(place.width / picture.width, place.height / picture.height)
  const inPicture = (start: 'x' | 'y', length: 'width' | 'height') =>
    (frame[start] - place[start] - (place[length] - picture[length] * scale) / 2) / scale
  return {
    x: inPicture('x', 'width'),
    y: inPicture('y', 'height'),
    width: frame.width / scale,
    height: frame.height / scale,
  }
}
