export { type ActiveFilterItem, type ActiveFilterItems, ActiveFilters } from './ActiveFilters';
export { AdditionalServices } from './AdditionalServices';
export { ADYEN_DEFAULT_CONFIGURATION, createConfiguration, useAdyenCart, useAdyenReleases } from './Adyen';
export { Card, mapRafflesDataToRaffle, type ReleaseCardData } from './Card';
export { CardEditable } from './CardEditable';
export { CardReview } from './CardReview';
export {
  CART_CARD_HEIGHT,
  CartCard,
  type CartCardProduct,
  CartCardProvider,
  createCartCardProduct,
  createCartLineKey,
  useCartCardState,
} from './CartCard';
export { CartSummary } from './CartSummary';
export { CartWarnings } from './CartWarnings';
export { CustomersOnly } from './CustomersOnly';
export {
  type CardOptionItem,
  createCarrier,
  createCountry,
  createPayment,
  DeliveryAndPaymentInfo,
} from './DeliveryAndPaymentInfo';
export { DynamicInput, type DynamicInputProps } from './DynamicInput';
export { DynamicInputGoogle, type DynamicInputGoogleProps } from './DynamicInputGoogle';
export { DynamicSelect, type DynamicSelectProps } from './DynamicSelect';
export { FABPersonalPickup } from './FABPersonalPickup';
export { LinkCheckBox, LinkSelect, LinkSwitch } from './FilterLinks';
export { FiltersFooter } from './FiltersFooter';
export {
  autocompleteKey,
  createDefaultValues,
  createFieldsFromWidgets,
  createLocationInput,
  createNestedObject,
  createReader,
  createUnitIdKey,
  Field,
  type FieldType,
  FocusTarget,
  FormBuilder,
  type FormField,
  type FormSchema,
  FormScrollView,
  type FormWidget,
  getDependsOnValue,
  getSnapPoints,
  KeyboardScrollView,
  mapWidgetToInputType,
  normalize,
  ServerForm,
  showFieldErrors,
  useServerForm,
} from './Forms';
export { Gifts } from './Gifts';
export { HCAPTCHA_EXPIRATION_TIME, Hcaptcha, type HcaptchaHandle } from './Hcaptcha';
export { HeaderLargeTitle } from './HeaderLargeTitle';
export { HeaderScreenInfo } from './HeaderScreenInfo';
export { type HomeCarouselItem, InfiniteCarousel } from './InfiniteCarousel';
export { ListingTitle } from './ListingTitle';
export { ListOutfits, ListOutfitsCardType, type Outfit } from './ListOutfits';
export { LoadedGallery } from './LoadedGallery';
export { ManageMyBrands } from './ManageMyBrands';
export { ManageMySizes } from './ManageMySizes';
export { Notifications } from './Notifications';
export {
  AnswerButtons,
  FloatingDrawing,
  NotificationsPermissions,
  subscribeDevice,
  useNotificationsAnswer,
  useTitleSize,
} from './NotificationsPermissions';
export { OrderState } from './OrderState';
export {
  getStateColor,
  getStateStep,
  ICON_DELAY,
  ICON_DURATION,
  ICON_SIZE,
  OrderStepper,
  PROGRESS_DURATION,
  PROGRESS_SIZE,
  STEP_SIZE,
  stateColor,
  stateStep,
} from './OrderStepper';
export { OutfitCarousel } from './OutfitCarousel';
export { PersonalPickupsManager } from './PersonalPickupsManager';
export { RegistrationForm } from './RegistrationForm';
export { keepCustomer, SaveFooter } from './SaveFooter';
export { Screen } from './Screen';
export {
  adoptSuggestedShop,
  createShop,
  SelectCountry,
  SHOP_FALLBACK,
  shopFlags,
  switchShop,
  useAvailableShops,
} from './SelectCountry';
export { type PickedSize, SelectSize } from './SelectSize';
export { Sharing } from './Sharing';
export { Socials } from './Socials';
export { Terms } from './Terms';
export { TopNavigation } from './TopNavigation';
export { VIPBenefits, vipBenefits } from './VIPBenefits';
