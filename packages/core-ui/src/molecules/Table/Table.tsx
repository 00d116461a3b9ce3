import { Header } from './Header';
import { Rows, type TableLine } from './Rows';

interface Props {
  columns: { title: string }[];
  data: TableLine[];
}

/** Figures in columns of equal width. */
export const Table = ({ columns, data }: Props) => (
  <>
    <Header columns={columns} />
    <Rows data={data} />
  </>
);
