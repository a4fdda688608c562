import './stand-ins.ts';
import '../ui/theme.css';
import { afterPaint } from '../ui/after-paint.ts';
import { start } from './start.tsx';

// debug.html loads this code, too, but has no element for screens
const root = document.getElementById('app');
if (root) {
  // set in index.html, for web views that can't run this code
  window.onload = null;
  // the first screen came with the page: it is painted first
  afterPaint(() => start(root));
}
