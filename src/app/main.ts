import './stand-ins.ts';
import '../ui/theme.css';
import { afterPaint } from '../ui/after-paint.ts';
import { start } from './start.tsx';

// the debug bridge's page shares this file and has no place for screens
const root = document.getElementById('app');
if (root) {
  // what the page does when its code cannot run
  window.onload = null;
  // the first screen has come with the page: nothing may hold it back
  afterPaint(() => start(root));
}
