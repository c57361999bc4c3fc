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

// The font that draws flags in browsers.
config.resolver.assetExts.push('woff2');

// The build's settings are inlined into the browser bundle, so each set of settings needs a cache of its own.
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(getConfig(__dirname).exp.extra))
  .digest('hex');

// Leaves out the error reporter's code for web pages and servers, a sixth of a phone's bundle.
module.exports = withSentryExcludeServerOnlyResolver(
  withSentryFeedbackResolver(withSentryResolver(config, false), false),
);
