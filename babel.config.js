module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Jest has no bundler behind `import()`.
  plugins: api.env('test') ? ['dynamic-import-node'] : [],
});
