const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.blockList = [config.resolver.blockList ?? [], /[\\/]\.(build|cache)[\\/]/].flat();

// `npm run dev` puts the local server on the bundler's own origin.
if (process.env.WITH_LOCAL_SERVER) {
  const { createBackend, optionsFromEnvironment } = require('tsx/cjs/api').require('./server', __filename);
  const backend = createBackend(optionsFromEnvironment());
  config.server.enhanceMiddleware = (metro) => (request, response, next) =>
    backend.knows(request) ? backend.listener(request, response) : metro(request, response, next);
}

module.exports = config;
