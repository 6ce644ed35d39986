// Waits for code that the tests have begun to load, as the page of a test file is closed after its last test.
afterAll(() => vi.dynamicImportSettled(), 60_000);
