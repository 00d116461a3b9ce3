import { Table } from './Table';

const line = (...values: string[]) => ({
  items: values.map((value, index) => ({ title: ['EU', 'UK', 'US', 'cm'][index], value })),
});

export default () => (
  <Table
    columns={['EU', 'UK', 'US', 'cm'].map((title) => ({ title }))}
    data={[line('42', '8', '9', '26.5'), { items: [] }, line('43', '9', '10', '27.5'), line('44', '10')]}
  />
);
