/** Several areas' content as one. An id that two of them have taken would make one of the two vanish. */
export function joined<T>(...areas: Record<string, T>[]): Record<string, T> {
  const all: Record<string, T> = {};
  for (const [id, entry] of areas.flatMap((area) => Object.entries(area))) {
    if (id in all) throw new Error(`The demo has two entries ${id}`);
    all[id] = entry;
  }
  return all;
}
