/** The name of the file at an address, without its ending: https://host/a/contract-12.pdf?sign=x → contract-12 */
export function contractName(address: string): string {
  const [path = ''] = address.split(/[?#]/)
  return (path.split('/').at(-1) ?? '').replace(/\.[^.]*$/, '')
}
