/*
 * Checks the reducer through the module's public exports, without rendering anything. One table
 * runs a single action on a prepared state, a second covers the initial kinds of conversation, and
 * the last test plays a whole series of searches through the reducer. The helpers at the top build
 * just enough of an expert, a category and a loaded result for these cases.
 */
import {
  ConversationType,
  type Expert,
  getInitialState,
  type InitializationData,
  makeSelectable,
  resetCoupon,
  type SkillCategory,
  type StoredState,
  selectedExpert,
  setEmailInputValue,
  setExpertiseSources,
  setNameInputValue,
  setPhoneInputValue,
  setSelectedExpert,
  setWidgetInitializationData,
  setWidgetProps,
  stateReducer,
  type WidgetAction,
} from '.';

/**
 * The discount halves the price for 15 minutes, so `expert('b', 200)` has a discounted price of
 * 100. The cast is needed because the other fields of an expert are left out.
 */
const expert = (id: string, costPerMinute: number) => {
  const discount = { discountedCostPerMinute: costPerMinute / 2, discountedMinutes: 15, description: null };
  return { id, pricing: { costPerMinute, discount } } as Expert;
};

/**
 * Called without tags, it gives a category with no skills, which the reducer should drop.
 */
const category = (id: string, ...tags: string[]) => ({
  id,
  label: id,
  skills: tags.map((tag) => ({ id: tag, tag, label: tag })),
});
const sleepSelected = makeSelectable([category('topics', 'sleep', 'food')], ({ tag }) => tag === 'sleep');

/**
 * The result always asks for skill filtering, so where a row expects `connectSkillFiltering` to be
 * false, the reducer must have turned it off.
 */
const loaded = (skillCategories: SkillCategory[]) =>
  setWidgetInitializationData({
    ...getInitialState({ account: 'a' }),
    skillCategories,
    features: { connectSkillFiltering: true },
    error: false,
  } satisfies InitializationData);

// Each row holds a name, the fields laid over the initial state, the action and the fields
// expected afterwards. The row with 'Annie' builds its state through the reducer, because that
// records the name in `enteredContact`. A bare `nameInputValue` counts as the host's, and so 'An'
// gives way to 'Ann'.
test.each<[string, Partial<StoredState>, WidgetAction, Partial<StoredState>]>([
  ['no valid phone number', { phoneInputValue: '12' }, setPhoneInputValue('12'), { phoneInputValue: undefined }],
  ['a phone number', {}, setPhoneInputValue('(202) 555-0143'), { phoneInputValue: '+12025550143' }],
  ['the test number', {}, setPhoneInputValue('5005550006'), { phoneInputValue: '5005550006' }],
  ['an e-mail as typed', {}, setEmailInputValue('a@'), { emailInputValue: 'a@' }],
  [
    'a host that forgets name and coupon',
    { nameInputValue: 'Ann', coupon: 'c' },
    setWidgetProps({ nameInputValue: '', coupon: undefined }),
    { nameInputValue: 'Ann', coupon: undefined },
  ],
  [
    'a host that learns the name',
    { nameInputValue: 'An' },
    setWidgetProps({ nameInputValue: 'Ann' }),
    { nameInputValue: 'Ann' },
  ],
  [
    'a host that learns the name after the user has entered one',
    stateReducer(getInitialState({ account: 'a' }), setNameInputValue('Annie')),
    setWidgetProps({ nameInputValue: 'Ann', emailInputValue: 'a@b.example' }),
    { nameInputValue: 'Annie', emailInputValue: 'a@b.example' },
  ],
  [
    'another expert',
    { coupon: 'c', skillCategories: sleepSelected, nameInputValue: 'Ann' },
    setSelectedExpert({ id: 'e' }, ConversationType.scheduleCall),
    {
      coupon: 'c',
      skillCategories: sleepSelected,
      nameInputValue: 'Ann',
      selectedExpertId: 'e',
      selectedConversationType: ConversationType.scheduleCall,
    },
  ],
  [
    'a second load, which keeps the selected skills',
    { skillCategories: sleepSelected },
    loaded(makeSelectable([category('topics', 'sleep', 'food'), category('empty')])),
    { skillCategories: sleepSelected, features: { connectSkillFiltering: true } },
  ],
  [
    'a load without skills to filter by',
    { skillCategories: sleepSelected },
    loaded(makeSelectable([category('empty')])),
    { skillCategories: [], features: { connectSkillFiltering: false } },
  ],
])('%s', (_, before, action, after) => {
  // `toMatchObject` compares only the fields that the row names, so a row says nothing about other
  // changes.
  const state = { ...getInitialState({ account: 'a' }), ...before };
  expect(stateReducer(state, action)).toMatchObject(after);
});

// An empty list counts as no choice and gives the four default kinds, starting with the first.
test.each([
  [[], ConversationType.callNow, 4],
  [[ConversationType.scheduleVideo], ConversationType.scheduleVideo, 1],
])('with the kinds %j the widget starts with "%s"', (conversationTypes, selected, count) => {
  const state = getInitialState({ account: 'a', conversationTypes });
  expect([state.selectedConversationType, state.conversationTypes.length]).toEqual([selected, count]);
});

test('the selected expert has the latest price, also after a search that did not find them', () => {
  const search = (...experts: Expert[]) =>
    setExpertiseSources({ availableSources: [], availableLaterSources: experts });
  // The third search lacks b, who is then found as `lastKnownExpert` at 200, and the empty search
  // after it must carry that copy on. The search after the reset brings b with a discount again,
  // which has to be removed before the last two searches hand b on once more.
  const actions = [
    search(expert('a', 100), expert('b', 100)),
    setSelectedExpert({ id: 'b' }, ConversationType.scheduleCall),
    search(expert('b', 200)),
    search(expert('a', 100)),
    search(),
    resetCoupon(),
    // Started before the coupon was used up.
    search(expert('b', 200)),
    search(expert('a', 100)),
    search(),
  ];
  const state = actions.reduce(stateReducer, getInitialState({ account: 'a', coupon: 'c' }));
  // The price of 200 shows that the later search won over the first one at 100, and the null
  // discount that the late result didn't bring the coupon's price back.
  expect(selectedExpert(state)).toEqual({ id: 'b', pricing: { costPerMinute: 200, discount: null } });
  expect(state.coupon).toBeUndefined();
});
