import styles from './text-table.module.css';

/** A framed table; each cell of the header is a column, all of one width. */
export const TextTable = ({ header, rows }: { header: string[]; rows: string[][] }) => (
  <table class={styles.table}>
    <thead>
      <tr>
        {header.map((cell, column) => (
          <th key={column} scope="col">
            {cell}
          </th>
        ))}
      </tr>
    </thead>
    <tbody>
      {rows.map((cells, row) => (
        <tr key={row}>
          {cells.map((cell, column) => (
            <td key={column}>{cell}</td>
          ))}
        </tr>
      ))}
    </tbody>
  </table>
);
