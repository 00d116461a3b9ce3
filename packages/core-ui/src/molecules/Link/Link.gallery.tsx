import { CheckBox } from '../../atoms/CheckBox';
import { Radio } from '../../atoms/Radio';
import { Svg } from '../../atoms/Svg';
import { Switch } from '../../atoms/Switch';
import { Link } from './Link';

const press = () => undefined;

export default () => (
  <>
    <Link title="Sneakers" onPress={press} accessoryRight={<Svg name="arrow-right" />} />
    <Link title="Only in stock" isSwitch accessoryRight={<Switch value accessibilityLabel="Only in stock" />} />
    <Link
      title="Halvrik"
      onPress={press}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: true }}
      accessoryRight={<CheckBox isChecked />}
    />
    <Link title="Sold out" isDisabled accessoryRight={<Radio />} />
    <Link title="Loading the place" isLoading onPress={press} pressable="color" />
    <Link onPress={press} justify="flex-start">
      <Link.LinkText fontWeight="medium">Own content</Link.LinkText>
    </Link>
    <Link title="A title that is longer than what fits into one row of a phone" onPress={press} fontWeight="regular" />
    <Link.Skeletons length={3} />
  </>
);
