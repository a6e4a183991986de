import { inChosenLanguage } from '../../../../core/inChosenLanguage.ts';

/** No server has texts for the guide's pages, so the app brings them. "{0}" is a figure from the configuration. */
const guideTexts = {
  playTitle: { km: 'ផ្គូផ្គង ហើយឈ្នះ', en: 'Match and win', th: 'จับคู่แล้วรับรางวัล' },
  match: {
    km: 'ស្ករគ្រាប់ពណ៌ដូចគ្នាបី ឬច្រើនជាងនេះក្នុងមួយជួរនឹងផ្ទុះ។',
    en: 'Three or more candies of one colour in a line pop.',
    th: 'ลูกกวาดสีเดียวกันเรียงกันสามเม็ดขึ้นไปจะแตก',
  },
  cascade: {
    km: 'ស្ករគ្រាប់ថ្មីធ្លាក់ចុះ រហូតដល់គ្មានការផ្គូផ្គងទៀត។',
    en: 'New candies fall in, until nothing matches any more.',
    th: 'ลูกกวาดใหม่จะตกลงมาจนกว่าจะจับคู่ไม่ได้อีก',
  },
  pay: {
    km: 'ស្ករគ្រាប់នីមួយៗដែលផ្ទុះផ្ដល់ចំនួនដែលវាបង្ហាញ។ ការបង្វិលម្ដងស្មើនឹងកម្រិតភ្នាល់ × {0}។',
    en: 'Every candy that pops pays the amount it shows. A spin costs your bet × {0}.',
    th: 'ลูกกวาดทุกเม็ดที่แตกจ่ายตามจำนวนที่แสดง หมุนหนึ่งครั้งใช้เดิมพัน\u00a0×\u00a0{0}',
  },

  specialsTitle: { km: 'ស្ករគ្រាប់ពិសេស', en: 'Special candies', th: 'ลูกกวาดพิเศษ' },
  stripe: {
    km: 'បួនក្នុងមួយជួរបង្កើតស្ករឆ្នូត។ វាសម្អាតជួរដេក ឬជួរឈររបស់វា។',
    en: 'Four in a line make a striped candy. It clears its row or its column.',
    th: 'เรียงสี่เม็ดได้ลูกกวาดลาย ซึ่งล้างทั้งแถวหรือทั้งคอลัมน์',
  },
  block: {
    km: 'ជួរពីរកាត់គ្នាបង្កើតប្រអប់ស្ករ។ វាបំផ្ទុះស្ករគ្រាប់នៅជុំវិញវា។',
    en: 'Two lines that cross make a block. It bursts the candies around it.',
    th: 'สองแถวตัดกันได้กล่องลูกกวาด ซึ่งระเบิดลูกกวาดรอบตัว',
  },
  bomb: {
    km: 'ប្រាំក្នុងមួយជួរបង្កើតគ្រាប់បែកពណ៌។ ពេលត្រូវការផ្ទុះ វាសម្អាតពណ៌មួយទាំងមូល។',
    en: 'Five in a line make a colour bomb. When a blast hits it, it takes a whole colour.',
    th: 'เรียงห้าเม็ดได้ระเบิดสี เมื่อโดนแรงระเบิดจะล้างทั้งสี',
  },

  pairsTitle: { km: 'ស្ករពិសេសពីរនៅជាប់គ្នា', en: 'Two specials side by side', th: 'ลูกกวาดพิเศษสองเม็ดติดกัน' },
  cross: {
    km: 'ស្ករឆ្នូតពីរសម្អាតជារាងឈើឆ្កាង។ ជាមួយប្រអប់ស្ករ ការផ្ទុះកាន់តែធំ។',
    en: 'Two striped candies clear a cross. With a block the blast is wider.',
    th: 'ลูกกวาดลายสองเม็ดล้างเป็นรูปกากบาท หากมีกล่องลูกกวาดแรงระเบิดจะกว้างขึ้น',
  },
  strike: {
    km: 'គ្រាប់បែកពណ៌ប្ដូរស្ករគ្រាប់ពណ៌មួយទាំងអស់ទៅជាស្ករពិសេសដូចដៃគូរបស់វា។',
    en: 'A colour bomb turns a whole colour into specials like its partner.',
    th: 'ระเบิดสีเปลี่ยนลูกกวาดทั้งสีให้เป็นลูกกวาดพิเศษแบบคู่ของมัน',
  },
  twoBombs: {
    km: 'គ្រាប់បែកពណ៌ពីរសម្អាតក្ដារទាំងមូល។',
    en: 'Two colour bombs clear the board.',
    th: 'ระเบิดสีสองลูกล้างทั้งกระดาน',
  },

  extrasTitle: { km: 'រង្វាន់បន្ថែម', en: 'More to win', th: 'รางวัลเพิ่มเติม' },
  freeSpins: {
    km: 'ការផ្ទុះជាប់ៗគ្នាយូរអាចឈ្នះការបង្វិលឥតគិតថ្លៃ ដែលស្ករពិសេសនៅនឹងកន្លែងដដែល។',
    en: 'A long cascade can win free spins, in which special candies stay in their places.',
    th: 'การแตกต่อเนื่องยาว ๆ อาจได้ฟรีสปิน ซึ่งลูกกวาดพิเศษจะอยู่ที่เดิม',
  },
  bonus: {
    km: 'ស្ករពិសេសពីរនៅជាប់គ្នាអាចឈ្នះវេនរង្វាន់ ដែលមិនគិតថ្លៃ និងផ្ដល់ច្រើនជាង។',
    en: 'Two specials side by side can win bonus turns, which cost nothing and pay more.',
    th: 'ลูกกวาดพิเศษสองเม็ดติดกันอาจได้รอบโบนัส ซึ่งเล่นฟรีและจ่ายมากขึ้น',
  },
  jackpot: {
    km: 'គ្រាប់បែកពណ៌បីនៅលើក្ដារថ្មីអាចឈ្នះ Jackpot។ ការភ្នាល់សរុបរបស់អ្នកកំណត់ថា Jackpot មួយណា។',
    en: 'Three colour bombs on a new board can win a jackpot. Your total bet decides which one.',
    th: 'ระเบิดสีสามลูกบนกระดานใหม่อาจชนะแจ็กพอต เดิมพันรวมของคุณกำหนดว่าเป็นแจ็กพอตใด',
  },
};

export type GuideTextKey = keyof typeof guideTexts;

export const guideText = (key: GuideTextKey): string => inChosenLanguage(guideTexts[key]);
