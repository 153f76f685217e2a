module.exports = (api) => {
  // Jest reads CommonJS, where a module that is loaded on demand is required.
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: [isTest ? 'dynamic-import-node' : './tools/bundle/direct-imports.cjs'],
  };
};
