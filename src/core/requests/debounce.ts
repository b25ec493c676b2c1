/** Runs `action` once, `delay` milliseconds after the last of a burst of calls, even if its screen has closed. */
export function debounce<Args extends unknown[]>(action: (...args: Args) => void, delay: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    clearTimeout(timer);
    timer = setTimeout(() => action(...args), delay);
  };
}
