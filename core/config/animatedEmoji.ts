/**
 * `type` is the value stored for a reaction; `dev` and `prod` are the image ids in each environment. Keep this file
 * plain data: the local server imports it too.
 */
export const animatedEmoji = {
  ovra: { type: 'ovra', dev: '890bbd44-e4d8-48e3-b144-dceb3403b912', prod: 'be2ced1c-dc53-4caa-b71d-0431ff5b564f' },
  solvane: {
    type: 'solvane',
    dev: 'e645fc3a-34bd-411d-949f-b4e9e614c858',
    prod: '12adf99f-81a8-4dd1-9210-9e1967eed951',
  },
  autophagy: {
    type: 'autophagy',
    dev: '071f3a4c-af35-4700-b42d-944f89240337',
    prod: 'a0624a38-057e-4edd-a01c-f892a57e3b59',
  },
  autophagytwo: {
    type: 'autophagy2',
    dev: '0307e9eb-df2c-462a-8b80-685b9a5ade76',
    prod: '952cde23-f7e5-4295-807b-e7f22fcebaa9',
  },
  fastinggoal: {
    type: 'fasting-goal',
    dev: 'e583daf8-9af4-435e-bb4b-f399fd9c42e8',
    prod: 'ebd376ae-b778-4c30-a5b2-3042f25464e9',
  },
  avocadotimes: {
    type: 'avocado-times',
    dev: 'a57f165e-1ed1-4ac4-9220-dd04fa297808',
    prod: 'ceb8fb19-b3ca-4371-acbc-f10d77e0726d',
  },
  growthhormone: {
    type: 'growth-hormone',
    dev: '16f96c8d-6f18-4bd3-871f-4e08aa3e5bc2',
    prod: '6480ae91-6b46-4559-9e1d-91d73015f1bc',
  },
  newcells: {
    type: 'new-cells',
    dev: '01de8d96-6b3d-4389-9568-5708b21ee8d5',
    prod: 'd5a4e384-f023-4c7b-b7e6-12b3e6d85f87',
  },
  fatburning: {
    type: 'fat-burning',
    dev: '07d8f640-bff7-45af-8556-fc0be5471877',
    prod: '1df12be9-06fd-4f95-8b3e-afaebd65b37b',
  },
  partyparrot: {
    type: 'partyparrot',
    dev: '370e7bc1-ad93-4e63-adce-fc6390df1d51',
    prod: 'a264ab13-773b-43df-9e47-03451c9b5c7f',
  },
  pandadance: {
    type: 'panda-dance',
    dev: '1a5bc6ba-6b6c-4681-ae95-5f04eae19521',
    prod: 'c7144de6-500c-471e-abee-2ba8eb425783',
  },
  clapping: {
    type: 'clapping',
    dev: '2338845f-a1f8-4f5c-8ef3-cea0741d2dd5',
    prod: 'faec4949-e043-4fe1-a4ac-cac56848a44d',
  },
  hamsterdance: {
    type: 'hamster-dance',
    dev: 'd67fd63e-cfd9-4cc1-9770-d98706e3d8e3',
    prod: '9a3db21e-e9e8-4efa-8ab1-dc1c1425c4c9',
  },
  thankyou: {
    type: 'thankyou',
    dev: '98d4d20a-3269-410f-b021-bfcaec7bdc10',
    prod: '4db8bb0c-7ecf-41b2-a902-078077e586d9',
  },
  partywizard: {
    type: 'partywizard',
    dev: '02b45225-1ce3-49d9-a2a1-ddf26218e29c',
    prod: 'b5e41e84-f61d-4367-af1c-34d12a843daa',
  },
  celebrate: {
    type: 'celebrate',
    dev: '06bd84b9-32c2-4831-aac4-61977e9446f6',
    prod: '2f09000e-4429-4d0f-ad9d-efb810831567',
  },
  scienceparrot: {
    type: 'science-parrot',
    dev: '262a5427-89a2-406d-99b9-ceaf71c029a9',
    prod: 'ad70512e-da95-43af-9c9a-299c5824f1ee',
  },
  kungfu: { type: 'kungfu', dev: '8d3f363b-0538-4f90-93ad-4d2333b64888', prod: 'e38b1c71-dfb9-4cb3-9dd0-1cd308b89c33' },
} as const;
