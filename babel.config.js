module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform) === 'web';
  // Metro's inlineRequires makes imports lazy in bundles; the preset's own `lazyImports` breaks the Testing Library.
  const plugins = ['./tools/graphql/babelPlugin'];
  // On phones, animations run in a second JavaScript runtime that needs their source text; a browser doesn't.
  if (isWeb) plugins.push(['react-native-worklets/plugin', { omitNativeOnlyData: true }]);
  return {
    presets: [['babel-preset-expo', isWeb ? { reanimated: false, worklets: false } : {}]],
    plugins,
  };
};
