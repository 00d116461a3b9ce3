import { act, renderHook } from '@testing-library/react-native';

import { outfitListingFilters } from './filterConversions';
import {
  addDeepLinkFilters,
  addFilter,
  addFilters,
  addSortBy,
  claimFilters,
  keepFiltersFor,
  leaveFilters,
  removeAllFilters,
  removeFilter,
  selectorFiltersDispatch,
  selectorFiltersMap,
  setMyBrandsActive,
  setMyBrandsNotActive,
  useFiltersStore,
} from './filtersStore';
import {
  ProductActionType,
  productStore,
  selectorCustomization,
  selectorProductShowOverlay,
  useCustomizationDispatch,
  useProductOverlayDispatch,
  useProductStore,
  useResetProductStore,
} from './productStore';

describe('filters', () => {
  const home = selectorFiltersDispatch('Home')(useFiltersStore.getState());
  const values = (filterKey: string) =>
    selectorFiltersMap('Home')(useFiltersStore.getState())
      .get(filterKey)
      ?.values.map(({ value }) => value) ?? [];
  afterEach(() => removeAllFilters(home));

  it('belong to one stack and hold each value once', () => {
    const before = selectorFiltersMap('Home')(useFiltersStore.getState());
    addFilter(home, { filterKey: 'color', filter: { value: 'red' } });
    addFilters(home, { filterKey: 'color', filters: [{ value: 'red' }, { value: 'blue' }] });
    expect(values('color')).toEqual(['red', 'blue']);
    expect(selectorFiltersMap('Home')(useFiltersStore.getState())).not.toBe(before);
    expect(selectorFiltersMap('Shopping')(useFiltersStore.getState()).size).toBe(0);

    removeFilter(home, { filterKey: 'color', filterValue: 'red' });
    removeFilter(home, { filterKey: 'color', filterValue: 'blue' });
    expect(selectorFiltersMap('Home')(useFiltersStore.getState()).size).toBe(0);
  });

  it('keep sizes of two systems apart, and exactly two price bounds', () => {
    const size = { type: 'footwear', value: '9' };
    addFilters(home, {
      filterKey: 'size',
      filters: [
        { ...size, name: 'US' },
        { ...size, name: 'UK' },
      ],
    });
    addFilter(home, { filterKey: 'size', filter: { value: '42' } });
    expect(values('size')).toEqual(['9', '9', '42']);
    removeFilter(home, { filterKey: 'size', filterValue: { ...size, name: 'US' } });
    // A link has brought this one by its value alone.
    removeFilter(home, { filterKey: 'size', filterValue: { name: 'EU', type: 'footwear', value: '42' } });
    expect(selectorFiltersMap('Home')(useFiltersStore.getState()).get('size')?.values).toEqual([
      { ...size, name: 'UK' },
    ]);

    for (const [low, high] of [
      ['10', '90'],
      ['20', '20'],
    ] as const) {
      addFilter(home, { filterKey: 'price', filter: { name: 'min_price', value: low } });
      addFilter(home, { filterKey: 'price', filter: { name: 'max_price', value: high } });
    }
    expect(values('price')).toEqual(['20', '20']);
  });

  it('take the saved brands in and out, and leave what was ticked by hand', () => {
    const isOn = () => useFiltersStore.getState().Home.isMyBrandsActive;
    const save = (...ids: string[]) =>
      setMyBrandsActive(home, { filterKey: 'manufacturer', filters: ids.map((value) => ({ value })) });
    addFilter(home, { filterKey: 'manufacturer', filter: { value: 'old' } });
    save('old', 'a', 'b');
    expect(values('manufacturer')).toEqual(['old', 'a', 'b']);
    save('old', 'b');
    addFilter(home, { filterKey: 'manufacturer', filter: { value: 'c' } });
    setMyBrandsNotActive(home);
    expect(values('manufacturer')).toEqual(['old', 'c']);
    expect(isOn()).toBe(false);

    save('a', 'b');
    removeFilter(home, { filterKey: 'manufacturer', filterValue: 'a' });
    expect(isOn()).toBe(true);
    removeFilter(home, { filterKey: 'manufacturer', filterValue: 'b' });
    expect(isOn()).toBe(false);

    save('old');
    removeFilter(home, { filterKey: 'manufacturer', filterValue: 'old' });
    expect(isOn()).toBe(false);
    expect(values('manufacturer')).toEqual(['c']);
  });

  it('are those of the link alone when a link opens a listing', () => {
    addFilter(home, { filterKey: 'color', filter: { value: 'red' } });
    addSortBy(home, { sortBy: { orderBy: 'price', orderWay: 'SIDEWAYS' } });
    expect(useFiltersStore.getState().Home.sortBy).toEqual({ orderBy: 'price', orderWay: null });

    const selectedFilters = [
      { name: 'manufacturer', values: [{ name: 'Brand', type: 'x', value: '12' }] },
      { values: null },
    ];
    addDeepLinkFilters(home, { selectedFilters });
    addFilter(home, { filterKey: 'manufacturer', filter: { value: '12' } });
    const { filtersMap, sortBy } = useFiltersStore.getState().Home;
    expect(outfitListingFilters(filtersMap.values())).toEqual([{ type: 'manufacturer', values: ['12'] }]);
    expect(sortBy).toBeNull();
  });

  it('of a link outlast the listings that it closes, and end with the next one', () => {
    const color = () => values('color');
    addFilter(home, { filterKey: 'color', filter: { value: 'red' } });
    keepFiltersFor(home, { categoryId: '6000' });
    leaveFilters(home, { categoryId: '5000' });
    expect(color()).toEqual(['red']);

    claimFilters(home);
    leaveFilters(home, { brandId: '124' });
    expect(color()).toEqual([]);
  });
});

describe('the product screen', () => {
  const size = { id: 'variant-1', name: '42', sizeId: '7', tabName: 'EU' };
  afterEach(() => act(() => productStore.reset()));

  it('keeps size, overlay and print of each stack apart until they are reset', () => {
    const { result: product } = renderHook(() => useProductStore('Home'));
    const { result: overlay } = renderHook(() => useProductOverlayDispatch('Home'));
    const { result: print } = renderHook(() => useCustomizationDispatch('Home'));
    const { result: reset } = renderHook(() => useResetProductStore());
    act(() => {
      product.current.handleSelectSize(size);
      product.current.handleOpenBottomSheet();
      overlay.current.show();
      print.current.setMany([{ key: 'name', value: 'Eva' }]);
      print.current.set('number', '7');
    });
    expect(product.current).toMatchObject({
      isOpen: true,
      selectedSizeId: 'variant-1',
      selectedSizeName: '42',
      sizeId: '7',
    });
    expect(selectorCustomization('Home')(productStore.getState())).toEqual({ name: 'Eva', number: '7' });
    expect(productStore.getState().Shopping.selectedSizeId).toBeNull();

    act(() => reset.current('Home'));
    expect(product.current).toMatchObject({ isOpen: false, selectedSizeId: null });
    expect(selectorProductShowOverlay('Home')(productStore.getState())).toBe(false);
    expect(selectorCustomization('Home')(productStore.getState())).toEqual({ name: null, number: null });
  });

  it('closes the size sheet once a size is chosen', () => {
    const { result: product } = renderHook(() => useProductStore('Home'));
    act(() => product.current.handleOpenBottomSheet());
    act(() => product.current.handleSelectSize(size));
    expect(product.current).toMatchObject({ isOpen: false, selectedSizeId: 'variant-1' });
  });

  it('hands a size over to the stock alert', () => {
    productStore.getState().StockAlert.dispatch({ type: ProductActionType.SELECT_SIZE, ...size });
    expect(productStore.getState().StockAlert).toMatchObject({ selectedSizeId: 'variant-1' });
    expect(productStore.getState().Home.selectedSizeId).toBeNull();
  });
});
