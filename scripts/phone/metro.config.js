const path = require('path');
const config = require('../../metro.config.js');

const project = path.join(__dirname, '../..');
const replaced = {
  [path.join(project, 'App/App.tsx')]: path.join(__dirname, 'app/App.ts'),
  [path.join(project, 'App/core/settings/buildSettings.ts')]: path.join(__dirname, 'app/buildSettings.ts'),
};
// Their mocks work without the second JavaScript engine, which the simulated phone doesn't have.
const withoutEngine = {
  'react-native-worklets': 'react-native-worklets/src/mock',
  'react-native-reanimated': 'react-native-reanimated/mock',
};
// These files need that engine in spite of the mocks. Their versions for the browser don't.
const needsEngine = /react-native-(reanimated|worklets)|lastUpdateEventMap/;

const {resolveRequest} = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  const {originModulePath: origin} = context;
  if (name.startsWith('.') && needsEngine.test(origin + name))
    return context.resolveRequest({...context, preferNativePlatform: false}, name, 'web');
  const wanted = withoutEngine[name] ?? name;
  const {filePath} = context.resolveRequest(context, wanted, platform);
  if (filePath in replaced && !origin.startsWith(__dirname))
    return {type: 'sourceFile', filePath: replaced[filePath]};
  return resolveRequest(context, wanted, platform);
};

module.exports = config;
