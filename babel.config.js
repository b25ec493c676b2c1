// Keeps React Native's own `fetch` as the global one. `src/platform/transport/index.ts` says why.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'] };
};
