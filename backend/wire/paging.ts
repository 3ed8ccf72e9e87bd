export interface Page<T> {
  entries: T[];
  has_next: boolean;
  /** Missing on the last page. */
  next_page?: number;
}

/** One page of a list; without a number, the first. */
export function pageOf<T>(list: T[], page: unknown, size = 10): Page<T> {
  const number = Math.max(1, Number(page) || 1);
  const has_next = list.length > number * size;
  return {
    entries: list.slice((number - 1) * size, number * size),
    has_next,
    ...(has_next && { next_page: number + 1 }),
  };
}
