const { transformSync } = require('@babel/core');
const parser = require('@typescript-eslint/parser');
const compiler = require('babel-plugin-react-compiler');
const hooks = require('eslint-plugin-react-hooks');

/**
 * The React compiler silently skips functions that it can't compile, and its lint rules don't report all of them. So
 * each file is compiled as in a build, and the first skipped function is reported.
 */
const compiled = {
  create: ({ filename, sourceCode, report }) => ({
    Program(node) {
      try {
        transformSync(sourceCode.text, {
          filename,
          configFile: false,
          babelrc: false,
          code: false,
          parserOpts: { plugins: ['typescript', 'jsx'] },
          plugins: [[compiler, { target: '19', panicThreshold: 'all_errors' }]],
        });
      } catch (error) {
        report({
          node,
          loc: error.details?.[0]?.primaryLocation(),
          message: `Not compiled: ${error.message}`,
        });
      }
    },
  }),
};

/** Only what the React compiler asks for. All other rules are Biome's. */
module.exports = [
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/*.test.*', '**/generated/**'],
    languageOptions: { parser },
    plugins: {
      'react-hooks': hooks,
      // The version is there for ESLint's cache.
      build: {
        meta: { name: 'build', version: require('babel-plugin-react-compiler/package.json').version },
        rules: { compiled },
      },
    },
    rules: {
      ...hooks.configs.flat.recommended.rules,
      'build/compiled': 'error',
      // Biome has it.
      'react-hooks/exhaustive-deps': 'off',
      // It also reports state that is set after an `await`.
      'react-hooks/set-state-in-effect': 'off',
    },
  },
];
