const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');
const { getConfig } = require('expo/config');
const {
  withSentryExcludeServerOnlyResolver,
  withSentryFeedbackResolver,
  withSentryResolver,
} = require('@sentry/react-native/metro');

const config = getDefaultConfig(__dirname);

// A module is evaluated when it is first used, not when its importer is: the first screen starts without the rest.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// The browser's font of flags.
config.resolver.assetExts.push('woff2');

// The build's settings are written into the browser bundle while it is transformed: another brand, another cache.
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(getConfig(__dirname).exp.extra))
  .digest('hex');

// The error reporter brings parts for web pages and servers, a sixth of a phone's bundle, that no phone runs.
module.exports = withSentryExcludeServerOnlyResolver(
  withSentryFeedbackResolver(withSentryResolver(config, false), false),
);
