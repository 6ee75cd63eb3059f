const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The settings are written into the code: a bundle made with others must not come out of the cache.
config.cacheVersion = JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')));
config.resolver.blockList = [config.resolver.blockList ?? [], /[\\/]\.(build|cache)[\\/]/].flat();

// A module runs when it is first used, so a start doesn't pay for the whole catalogue of components.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// `npm run dev` puts the local server on the bundler's own origin.
if (process.env.WITH_LOCAL_SERVER) {
  const { createBackend, optionsFromEnvironment } = require('tsx/cjs/api').require('./server', __filename);
  const backend = createBackend(optionsFromEnvironment());
  config.server.enhanceMiddleware = (metro) => (request, response, next) =>
    backend.knows(request) ? backend.listener(request, response) : metro(request, response, next);
}

// With GALLERY set, the page of samples is built in place of the app: `npm run gallery`, or `GALLERY=1 npm run dev`.
if (process.env.GALLERY) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === './app/entry' ? './tools/gallery/entry' : name, platform);
}

module.exports = config;
