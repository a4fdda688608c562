/*
 * Draws one heading with Preact, and nothing else of the program.
 */
import { render } from 'preact';

render(<h1>Empty</h1>, document.getElementById('app')!);
