/** For what comes a while after a tap, and later still on a busy machine: tries again until the check holds. */
export async function eventually(check: () => Promise<void>) {
  const end = Date.now() + 20_000;
  for (;;) {
    try {
      return await check();
    } catch (error) {
      if (Date.now() > end) throw error;
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  }
}
