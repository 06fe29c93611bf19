/** Each file has a stand-in and a browser of its own, so that several can run side by side. */
export const FLOWS = ['--test-concurrency=4', 'e2e/**/*.e2e.ts'];
