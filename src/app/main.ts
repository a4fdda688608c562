import '../ui/theme.css';
import { start } from './start.tsx';

start(document.getElementById('app')!);
