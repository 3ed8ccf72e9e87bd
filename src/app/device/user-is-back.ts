/** Settles when the user comes back to the application from another one, or from another tab. */
export function userIsBack(): Promise<void> {
  return new Promise((settle) => {
    const onChange = () => {
      if (document.visibilityState === 'hidden') return;
      document.removeEventListener('visibilitychange', onChange);
      settle();
    };
    document.addEventListener('visibilitychange', onChange);
  });
}
