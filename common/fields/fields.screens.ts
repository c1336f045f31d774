/*
 * Sample screens of the select editor, one for a single choice and one for several. Each builds
 * its route with fieldModalRoute and names the route map in which that route is found. Options
 * from the health profile are mapped so that their code is the stored value and their display text
 * the label.
 */
import { SelectType } from '@/common/lists';
import type { ScreenSamples } from '@/common/navigation';
import { conditionOptions, exercisePatternOptions } from '@/graphql/profile';
import { FieldType } from './fieldTypes';
import { FieldSelectRouteMap } from './routeMaps';
import { fieldModalRoute } from './routes';

const routeMaps = [FieldSelectRouteMap];
/**
 * Stores nothing and returns no promise, so saving a sample just closes it.
 */
const onSave = () => {};

/**
 * Stored values must be codes from the options to appear as selected. In the second sample two of
 * three allowed choices are taken, so one more condition fits and the next shows the alert.
 */
export default {
  'One choice': {
    routeMaps,
    route: fieldModalRoute({
      field: {
        type: FieldType.select,
        selectType: SelectType.Single,
        id: 'exercise',
        title: 'Exercise Pattern',
        question: 'How would you describe your exercise pattern (Select One)?',
        helpTip: 'Anything that makes you breathe faster counts.',
        options: exercisePatternOptions.map(({ code, display }) => ({ value: code, label: display })),
        value: '0030',
        onSave,
      },
    }),
  },
  'Several choices': {
    routeMaps,
    route: fieldModalRoute({
      headerRightTitle: 'Clear',
      field: {
        type: FieldType.select,
        selectType: SelectType.Multiple,
        id: 'conditions',
        title: 'Diagnosed Conditions',
        question: 'Has a doctor ever diagnosed you with any of the following conditions?',
        options: conditionOptions.map(({ code, value, display }) => ({
          value: code,
          label: display,
          isNA: value === 'none',
        })),
        value: ['0020', '0060'],
        limit: 3,
        limitAlertMessage: 'Choose up to three.',
        onSave,
      },
    }),
  },
} satisfies ScreenSamples;
