/** A fixed number from 0 to 1 for a seed and a whole place: the same every time. */
export function noise(seed: number, place: number): number {
  let bits = Math.imul(seed ^ 0x9e3779b9, 0x85ebca6b) ^ Math.imul(place, 0xc2b2ae35);
  bits = Math.imul(bits ^ (bits >>> 15), 0x2c1b3c6d);
  bits = Math.imul(bits ^ (bits >>> 12), 0x297a2d39);
  return ((bits ^ (bits >>> 15)) >>> 0) / 2 ** 32;
}

/** `noise` drawn as one unbroken line between the whole places. */
export function smoothNoise(seed: number, place: number): number {
  const before = Math.floor(place);
  const share = place - before;
  const eased = share * share * (3 - 2 * share);
  return noise(seed, before) * (1 - eased) + noise(seed, before + 1) * eased;
}

export function seedOf(text: string): number {
  let seed = 7;
  for (const character of text) seed = (Math.imul(seed, 31) + character.charCodeAt(0)) | 0;
  return seed;
}
