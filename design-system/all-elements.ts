// Registers all elements, for tests that use many of them. This call isn't in the tests, as Vite can't read it in files with JSX.
import.meta.glob(['./src/*/lx-*/lx-*.tsx', '!./src/*/lx-*/*.spec.tsx'], { eager: true });
