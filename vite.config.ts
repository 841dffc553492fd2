import { defineConfig, type Plugin } from 'vite';

/**
 * The oldest browsers that the game runs in. The build turns syntax and styles into what they know; `src/engine/later.ts` adds the methods
 * that they lack, and `tests/browser/oldest.test.ts` plays without all later ones. Whoever comes with less reads what he needs (index.html).
 */
export const OLDEST = { ios: '15.4', safari: '15.4', chrome: '100', firefox: '104' };
const words = `iOS ${OLDEST.ios}, Safari ${OLDEST.safari}, Chrome ${OLDEST.chrome}, Firefox ${OLDEST.firefox}`;

/** Puts the styles into the page itself: on a slow line a second file would keep it blank for longer. */
const stylesInPage: Plugin = {
  name: 'styles-in-page',
  transformIndexHtml: {
    order: 'post',
    handler: (html, { bundle = {} }) =>
      html.replace(/<link rel="stylesheet"[^>]* href="\.\/(.*?)">/, (link, file) => {
        const styles = bundle[file];
        return styles?.type === 'asset' ? `<style>${styles.source}</style>` : link;
      }),
  },
};

// The client. The asset build puts the bundles beside it.
export default defineConfig(({ mode }) => ({
  base: './',
  publicDir: false,
  plugins: [stylesInPage],
  define: { 'import.meta.env.OLDEST': JSON.stringify(words) },
  build: {
    outDir: 'dist',
    assetsDir: 'code',
    emptyOutDir: false,
    target: Object.entries(OLDEST).map(([browser, version]) => browser + version),
    reportCompressedSize: false,
    chunkSizeWarningLimit: 10_000,
    // play.html is for whoever works on the game
    rolldownOptions: {
      input: ['index.html', 'play.html'],
      // Older Safaris need classes without fields. Plain assignments in their place are as fast; the careful way made every node and component slow to build
      transform: { assumptions: { setPublicClassFields: true } },
      // errors that players send name true classes and functions
      output: { minify: mode !== 'draft' && { compress: true, mangle: { keepNames: true, toplevel: false }, codegen: { removeWhitespace: true } } },
    },
  },
}));
