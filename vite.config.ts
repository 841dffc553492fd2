import { defineConfig } from 'vite';

// The client. The asset build puts the bundles beside it.
export default defineConfig(({ mode }) => ({
  base: './',
  publicDir: false,
  build: {
    outDir: 'dist',
    assetsDir: 'code',
    emptyOutDir: false,
    target: 'es2022',
    reportCompressedSize: false,
    chunkSizeWarningLimit: 10_000,
    // play.html is for whoever works on the game
    rolldownOptions: {
      input: ['index.html', 'play.html'],
      // errors that players send name true classes and functions
      output: { minify: mode !== 'draft' && { compress: true, mangle: false, codegen: { removeWhitespace: true } } },
    },
  },
}));
