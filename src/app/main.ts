import './stand-ins.ts';
import '../ui/theme.css';
import { start } from './start.tsx';

// the debug bridge's page shares this file and has no place for screens
const root = document.getElementById('app');
if (root) start(root);
