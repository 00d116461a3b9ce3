import { Banner } from './Banner';

const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="9" height="9" fill="#d8b58c"/><circle cx="6" cy="3" r="2" fill="#9d4a2f"/></svg>',
)}`;

export default () => <Banner title="Autumn colours" image={picture} />;
