import { ActivityIndicator } from '../ActivityIndicator';
import { Beta } from '../Beta';
import { Box } from '../Box';
import { CheckBox } from '../CheckBox';
import { Counter } from '../Counter';
import { Divider } from '../Divider';
import { EmptyView } from '../EmptyView';
import { FAB } from '../FAB';
import { GlyphIcon, type GlyphName } from '../GlyphIcon';
import { HearthButton } from '../HearthButton';
import { InfoLabel } from '../InfoLabel';
import { ProductLabel } from '../ProductLabel';
import { ProductPrice } from '../ProductPrice';
import { ProgressBar } from '../ProgressBar';
import { QRCode } from '../QRCode';
import { Row } from '../Row';
import { SelectItem } from '../SelectItem';
import { Svg } from '../Svg';
import { Switch } from '../Switch';
import { Text } from '../Text';
import { Surface } from './Surface';

const press = () => undefined;
const sale = { price: 79.9, currency: 'EUR', retailPriceAmount: 120, retailPriceCurrency: 'EUR' };
const glyphs: GlyphName[] = [
  'check',
  'checkmark-circle-outline',
  'circle-with-cross',
  'copy',
  'error',
  'eye',
  'eye-with-line',
  'information-circle',
  'minus',
  'phone',
  'plus',
  'update',
  'warning',
];

export default () => (
  <Box gap="s12">
    <Row gap="s12" align="center">
      <Beta />
      <Beta isActive />
      <CheckBox />
      <CheckBox isChecked />
      <Counter count={3} />
      <Switch accessibilityLabel="Off" />
      <Switch accessibilityLabel="On" value />
      <ActivityIndicator />
    </Row>
    <Row gap="s12" align="center">
      <HearthButton outlined onPress={press} />
      <HearthButton isActive onPress={press} />
      <HearthButton size="medium" outlined isActive onPress={press} />
      <FAB onPress={press} accessibilityLabel="Cart">
        <Svg name="cart" color="primary.base" />
      </FAB>
      <InfoLabel title="Order" value="2026-1187" />
    </Row>
    <Row gap="s8">
      <ProductLabel value="New" />
      <ProductLabel value="-30 %" color="#FA3232" />
    </Row>
    <Row gap="s24" align="center">
      <ProductPrice {...sale} />
      <ProductPrice {...sale} hasSale />
      <ProductPrice {...sale} hasSale oppositePrice />
    </Row>
    <ProductPrice {...sale} doubleDiscountPriceAmount={59.9} doubleDiscountPriceCurrency="EUR" />
    <ProgressBar progress={0.5} />
    <ProgressBar progress={1} size="medium" />
    <Divider />
    <Surface>
      <SelectItem id="1" title="Czechia" onSelectItem={press} icon={<Svg name="car" color="primary.base" />} />
      <SelectItem id="2" title="Slovakia" isSelected onSelectItem={press} />
    </Surface>
    <Row gap="s8" wrap="wrap">
      {glyphs.map((name) => (
        <GlyphIcon key={name} name={name} />
      ))}
    </Row>
    <Row gap="s12">
      <QRCode value="order 2026-1187" size={140} />
      <Text flex={1}>A code with the monogram</Text>
    </Row>
    <EmptyView />
  </Box>
);
