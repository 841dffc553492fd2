// Runs before each test file beside the code: it loads its modules anew, so that no file finds what another has left in them. A process of its own would
// take three times as long.
import { vi } from 'vitest';

vi.resetModules();
