/*
 * Emulates CSS variables in older browsers, also for stylesheets added later.
 */
import cssVars from 'css-vars-ponyfill';

cssVars({ watch: true });
