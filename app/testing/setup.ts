// The files of tests share a process, but not a page: what a test has begun to load must be there before its page goes.
afterAll(() => vi.dynamicImportSettled(), 60_000);
