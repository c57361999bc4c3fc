module.exports = (api) => {
  api.cache(true);
  // Metro's inlineRequires makes imports lazy in bundles; the preset's own `lazyImports` breaks the Testing Library.
  return { presets: ['babel-preset-expo'], plugins: ['./tools/graphql/babelPlugin'] };
};
