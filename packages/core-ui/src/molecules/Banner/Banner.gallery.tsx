import { Banner } from './Banner';

const picture = 'http://127.0.0.1:4300/img/product/101011.svg';

export default () => <Banner title="Autumn colours" image={picture} />;
