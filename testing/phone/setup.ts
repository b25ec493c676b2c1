// The native libraries, and nothing of ours. Expo's own modules are mocked by `jest-expo` unless named here.
// The outside SDKs need no mock as long as a test sets no key for them: they are then never loaded.
import './storage';
import './device';
import './interface';
