import { t } from '../texts';

/** The paragraphs of the learning library's articles, by the last part of their path. */
export const articles: Record<string, string[]> = {
  'first-fast': [
    t(
      'You already fast every night. Finish dinner at seven, have breakfast at seven, and you have gone twelve hours without food, most of them asleep.',
    ),
    t(
      'Begin by leaving out the snack after dinner. Water, plain tea and black coffee are fine. If the evenings are hard, eat a fuller dinner, with vegetables, beans or fish, and something that you really like.',
    ),
    t(
      'When twelve hours feel easy, move breakfast back by half an hour. Hunger comes in waves, and a wave often passes within twenty minutes. If you feel dizzy or unwell, eat. You can end a fast at any time.',
    ),
    t(
      'Fasting isn’t for everybody. Ask your doctor first if you are pregnant, take medication for diabetes, or have ever had an eating disorder.',
    ),
  ],
  'plants-on-your-plate': [
    t(
      'People who eat many kinds of plants tend to have a greater variety of bacteria in their gut. Thirty kinds a week sounds like a lot, until you see what counts: not only fruit and vegetables, but grains, beans, nuts, seeds, herbs and spices too.',
    ),
    t(
      'Think of five shelves: one for grains, one for beans and lentils, one for nuts and seeds, one for herbs and spices, and one for whatever is in season. Take something from each, and dinner has five plants before you have thought about it.',
    ),
    t(
      'Buy a mix where you would buy one thing: mixed beans, mixed leaves, mixed nuts. Swap one item on your list each week. And keep eating what you love, because variety should make meals more fun.',
    ),
  ],
  'sleep-window': [
    t(
      'Your body keeps time. If you go to bed and get up at about the same hours, you get sleepy on schedule, and mornings become easier.',
    ),
    t(
      'To find your window, start with the morning. Pick a time to get up that works all week, and count back eight hours. That’s when to switch off the light. Try it for two weeks, and judge it by how you feel at noon, not when the alarm rings.',
    ),
    t(
      'Everybody has a late night now and then. Get up within an hour of your usual time all the same, and take a short nap if you need one. Sleeping until noon feels good on Sunday, but it makes Sunday night harder.',
    ),
    t('If you sleep badly for more than a few weeks, or are tired however long you sleep, talk to a doctor.'),
  ],
  'walk-after-dinner': [
    t(
      'After a meal, sugar from the food enters your blood. Muscles at work use some of it up. That’s why your blood sugar rises less if you take a walk than if you sit down.',
    ),
    t(
      'The walk needn’t be long or fast. In studies, even a few minutes at an easy pace made a difference, and soon after the meal was the best time. Once around the block is enough.',
    ),
    t(
      'It does other things too. It ends the meal, so that you don’t keep picking at the leftovers. It clears your head. And it’s a good time to talk, so bring whoever you had dinner with.',
    ),
    t('Is it raining? Wash the dishes, put on some music, or climb the stairs twice.'),
  ],
  'better-breakfast': [
    t(
      'If you are hungry again at ten, look at what was on your plate at seven. White toast with jam is digested quickly. Protein and fibre take longer, and keep you full.',
    ),
    t(
      'So combine the two: yoghurt with nuts and berries, eggs on wholegrain bread, or oats with seeds and an apple. Yesterday’s beans, warmed up with tomatoes, are a fine breakfast too.',
    ),
    t(
      'An orange isn’t the same as a glass of orange juice. The glass holds the sugar of three oranges and hardly any of their fibre, and it’s gone in a few gulps. Eat the fruit, and drink water with it.',
    ),
    t('Not hungry in the morning? Then breakfast can wait. It’s your first meal of the day, whenever that is.'),
  ],
  'read-a-label': [
    t(
      'Turn the packet around and look for the amounts in 100 grams. They let you compare two products, however large the packets are.',
    ),
    t(
      'The first number is fibre: 6 grams or more is high, and high is good. The second is sugar: more than 22 grams is a lot. The third is salt: more than 1.5 grams is a lot. If the label shows sodium instead, that’s 0.6 grams.',
    ),
    t(
      'Then glance at the ingredients. The heaviest come first, so the first three tell you what you are really buying. Sugar has many names: syrup, honey, dextrose and juice concentrate all count.',
    ),
    t('The best thing about carrots: they have no label to read.'),
  ],
  'habit-stacking': [
    t(
      'Most new habits fail because we forget them, not because we don’t want them. So tie yours to something that you already do every day without thinking.',
    ),
    t(
      'Say it in one sentence. After I brush my teeth, I stretch for a minute. After I pour my coffee, I drink a glass of water. After I sit down on the bus, I breathe out slowly five times. The old habit reminds you of the new one.',
    ),
    t(
      'Make the new habit so small that you would do it on your worst day. One stretch is enough. You can always do more when you feel like it.',
    ),
    t(
      'Then give it time. In one study, a new habit took about two months on average to feel automatic, and missing a single day did no harm.',
    ),
  ],
  hydration: [
    t(
      'There is no magic number. Most adults do well with six to eight glasses a day. Tea, coffee, milk and soup count too, and fruit and vegetables add some more.',
    ),
    t(
      'Thirst is a good guide, with three exceptions. In hot weather and during long exercise, drink before you are thirsty. With a fever or an upset stomach, take small sips often. And thirst gets weaker with age, so later in life a glass with every meal helps.',
    ),
    t(
      'If you want to check, look at the colour of your urine. Pale yellow is fine. Dark yellow means that it’s time for a drink.',
    ),
    t(
      'Some people have to drink less, for example with certain heart or kidney conditions. If you are one of them, go by what your doctor says.',
    ),
  ],
  'leafy-greens': [
    t(
      'A serving of raw leaves is a heap as big as two open hands. Cooked, the same heap fits into half a cup. So the easiest way to eat more greens is to warm them up.',
    ),
    t(
      'Spinach, chard, kale, rocket and lettuce all count. They are full of folate, vitamin K and fibre. Frozen spinach is as good as fresh, and keeps for months.',
    ),
    t(
      'Add a handful to a soup, an omelette, a curry or a plate of pasta. Stir it in for the last two minutes, and it stays green.',
    ),
    t(
      'If you take medicine that thins your blood, eat about the same amount of greens each week, and ask your doctor before you change it.',
    ),
  ],
  'morning-light': [
    t(
      'You have a clock inside you, and in most people it runs a little slow. Morning light sets it right each day. That also decides when you get sleepy in the evening.',
    ),
    t(
      'Rooms are darker than they look. Even under clouds, it’s many times brighter outside than in a well-lit kitchen. So go out soon after you get up: for ten minutes when the sun shines, and for twenty when it doesn’t. Have your coffee on the balcony, or get off the bus one stop early.',
    ),
    t('In the evening, do the opposite. Dim the lamps an hour before bed, and put your phone away.'),
    t('Never look straight into the sun, and protect your skin when it’s strong.'),
  ],
  'last-coffee': [
    t(
      'Caffeine leaves the body slowly. After five or six hours, about half of it is still there. So a cup at four in the afternoon is like half a cup at ten in the evening.',
    ),
    t(
      'You may fall asleep all the same, but sleep less deeply. That’s why many people never suspect their coffee. Try it out: for one week, have your last cup at noon, and see how you feel in the morning.',
    ),
    t(
      'People differ a lot. Some feel an espresso all night, and others hardly notice it. Black and green tea, cola, energy drinks and dark chocolate contain caffeine too.',
    ),
    t(
      'Perhaps it’s the warm cup that you would miss, more than the caffeine. Then keep the cup, and fill it with decaf, mint tea, or hot water with ginger.',
    ),
  ],
  'short-naps': [
    t(
      'A short nap clears the head. The trick is to get up before you are deeply asleep, because waking from deep sleep leaves you groggy.',
    ),
    t(
      'Set an alarm for twenty-five minutes: five to drift off, and twenty to sleep. Lie down somewhere quiet, or lean back in a chair. If you don’t fall asleep, you have still had a rest.',
    ),
    t(
      'Early afternoon is the best time, since most people are a little sleepy then anyway. A nap in the late afternoon can keep you awake at night.',
    ),
    t(
      'If you often sleep badly at night, try two weeks without naps. You will be sleepier at bedtime, and that’s just what you want.',
    ),
  ],
  'take-the-stairs': [
    t(
      'You don’t need sports clothes to exercise. Carrying the shopping, raking leaves, playing with children and climbing stairs all make your heart beat faster, and that’s what counts.',
    ),
    t(
      'Adults are advised to move for at least 150 minutes a week, at a pace at which they can talk but not sing. That’s a little over twenty minutes a day, and they can come in small pieces.',
    ),
    t(
      'Look for moves that are already part of your day. Take the stairs for the first two floors. Stand up when the phone rings. Go to the baker on foot.',
    ),
    t('Twice a week, do something for your muscles as well. Ten squats while the kettle boils are a good start.'),
  ],
  'bad-days': [
    t(
      'You skipped your walk, finished the chocolate and went to bed at one. It happens to everybody who tries to change something, and a single day changes very little.',
    ),
    t(
      'What matters is the next one. Don’t try to make up for anything: no double workout, and no day without food. Just do the smallest version of your habit. Walk for five minutes. Eat one vegetable. Switch off the light ten minutes earlier.',
    ),
    t(
      'Then be curious. What got in the way? If it was the rain, hang a jacket by the door. If it was a long meeting, move your walk to the morning. If a plan fails on busy days, change the plan.',
    ),
    t('And talk to yourself as you would to a friend. If most days are bad, tell somebody you trust, or a doctor.'),
  ],
};
