const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** The name by which the phone's host asks for the root component, in place of the template's "main". */
module.exports = (config, name) => {
  const put = (template) => (mod) => {
    const { contents } = mod.modResults;
    const renamed = contents.replace(template, `$1"${name}"`);
    if (renamed === contents) throw new Error(`The native template names its root component in another way`);
    mod.modResults.contents = renamed;
    return mod;
  };
  return withAppDelegate(
    withMainActivity(config, put(/(getMainComponentName\(\): String = )"main"/)),
    put(/(withModuleName: )"main"/),
  );
};
